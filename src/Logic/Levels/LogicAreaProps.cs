namespace Lumo.Logic.Levels;

/// <summary>What an area decides about its levels.</summary>
[PropertyRegistryRegion("level")]
public static class LogicAreaProps
{
    /// <summary>The area's model.</summary>
    public static readonly PropertyMeta<NamespaceID> MODEL_ID = new("modelID");
    /// <summary>The starshard icon of the area.</summary>
    public static readonly PropertyMeta<SpriteReference> STARSHARD_ICON = new("starshardIcon");
    /// <summary>Light colour of the background.</summary>
    public static readonly PropertyMeta<Color> BACKGROUND_LIGHT = new("backgroundLight", Color.White);
    /// <summary>Global light colour.</summary>
    public static readonly PropertyMeta<Color> GLOBAL_LIGHT = new("globalLight", Color.White);
    /// <summary>Tint of the background.</summary>
    public static readonly PropertyMeta<Color> BACKGROUND_TINT = new("background_tint", Color.White);
    /// <summary>Z of the area's door.</summary>
    public static readonly PropertyMeta<float> DOOR_Z = new("doorZ");

    public static NamespaceID? GetModelID(this LevelEngine level) => level.GetProperty(MODEL_ID);
    public static NamespaceID? GetModelID(this AreaDefinition area) => area.GetProperty(MODEL_ID);

    public static SpriteReference? GetStarshardIcon(this LevelEngine level) => level.GetProperty(STARSHARD_ICON);

    public static Color GetBackgroundLight(this LevelEngine level) => level.GetProperty(BACKGROUND_LIGHT);

    public static Color GetGlobalLight(this LevelEngine level) => level.GetProperty(GLOBAL_LIGHT);

    public static Color GetBackgroundTint(this LevelEngine level) => level.GetProperty(BACKGROUND_TINT);

    public static float GetDoorZ(this LevelEngine level) => level.GetProperty(DOOR_Z);
}
