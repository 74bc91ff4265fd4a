using Lumo.Platform.Sounds;

namespace Lumo.Modding;

// Assets by the path of their identifier. Two with one path are an error.
public sealed partial class ModResource
{
    public readonly Dictionary<string, AudioClip> Sounds = [];
    public readonly Dictionary<string, MusicTrack> Musics = [];
    public readonly Dictionary<string, Sprite> Sprites = [];
    public readonly Dictionary<string, Sprite[]> SpriteSheets = [];
    /// <summary>Documents of talks, by their paths in the folder of talks.</summary>
    public readonly OrderedDictionary<string, TalkMeta> TalkMetas = [];
    public readonly Dictionary<string, Model> Models = [];
    public readonly Dictionary<string, AreaModel> AreaModels = [];
    public readonly Dictionary<string, MapModel> MapModels = [];
    /// <summary>Pictures of models, by the models' names.</summary>
    public readonly Dictionary<string, Sprite> ModelIcons = [];
}
