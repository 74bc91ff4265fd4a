using Lumo.Platform.Scenes;

namespace Lumo.Scenes;

/// <summary>Brings scenes of the content to life beside the main one, and takes them away again.</summary>
public sealed class SceneLoadingManager : GameComponent
{
    // The oldest first.
    private readonly List<SceneObject> sceneCaches = [];

    /// <param name="name">As the templates name it, without their folder.</param>
    /// <param name="replaces">Ends all other scenes.</param>
    public async Task<SceneObject> LoadSceneAsync(string name, bool replaces = false)
    {
        var path = $"scenes/{name}";
        var templates = Main.Program.Content?.Templates ?? throw new InvalidOperationException("The game runs without scenes.");
        // A frame goes by, so that what asks for the scene can end first.
        await Task.Yield();
        var scene = templates.Find(path)?.Copy(null, name) ?? throw new FileNotFoundException($"There is no scene {name}.");
        _ = replaces ? Tree.ReplaceRoots(scene) : Tree.AddRoot(scene);
        sceneCaches.Add(scene);
        return scene;
    }

    public SceneObject? GetSceneInstance(string name) => sceneCaches.Find(scene => scene.Name == name && scene.Exists());
    public bool IsSceneLoaded(string name) => GetSceneInstance(name) is not null;
    public Task UnloadSceneAsync(string name) => GetSceneInstance(name) is { } scene ? UnloadSceneAsync(scene) : Task.CompletedTask;

    public Task UnloadSceneAsync(SceneObject scene)
    {
        scene.Destroy();
        sceneCaches.Remove(scene);
        return Task.CompletedTask;
    }
}
