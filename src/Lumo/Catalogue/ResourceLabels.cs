namespace Lumo.Catalogue;

/// <summary>What the assets of the content are labelled with: their kind, and when they are loaded.</summary>
public static class ResourceLabels
{
    public const string META = "Meta";
    public const string MUSIC = "Music";
    public const string SOUND = "Sound";
    public const string SPRITE_MANIFEST = "SpriteManifest";
    public const string MODEL = "Model";
    public const string MAP_MODEL = "MapModel";
    public const string AREA_MODEL = "AreaModel";
    public const string SPRITE = "Sprite";
    public const string SPRITESHEET = "Spritesheet";

    /// <summary>Needed before the title screen.</summary>
    public const string INIT = "Init";
    /// <summary>Loaded behind the title screen.</summary>
    public const string MAIN = "Main";
}
