using Lumo.Platform.Scenes;

namespace Lumo.View.Translation;

internal static class TranslationPath
{
    /// <summary>"/Canvas/Panel/Label": where translators find it.</summary>
    public static string Of(SceneObject thing) => $"/{thing.Path}";
}
