/*
 * Loads the templates of models, area models and map models, and takes a picture of each model
 * that asks for one. LoadMainModels loads a mod's templates first and then runs ShotModelIcons as
 * a coroutine, which files an icon for each model meta under both ModelIcons and Sprites. The two
 * entries share one Sprite object, so ShotModelIconsAnew can put a sharper picture into it and
 * leave the dictionaries alone.
 */
using System.Collections;
using Lumo.Platform.Scenes;

namespace Lumo.Resources;

// The templates that models are made of, and a picture of each model.
public sealed partial class ResourceManager
{
    private const string MODEL_ICONS = "model_icon/";
    private const int MOST_ICONS_A_FRAME = 8;

    public Model? GetModel(NamespaceID? path) => FindInMods(path, mod => mod.Models);
    public Model? GetModel(string nsp, string path) => GetModel(new NamespaceID(nsp, path));
    public AreaModel? GetAreaModel(NamespaceID? path) => FindInMods(path, mod => mod.AreaModels);
    public MapModel? GetMapModel(NamespaceID? path) => FindInMods(path, mod => mod.MapModels);

    public async Task LoadModModels(string nsp, TaskProgress progress)
    {
        if (GetModResource(nsp) is not { } resource)
            return;
        await LoadTemplates(nsp, ResourceLabels.MODEL, resource.Models, progress);
        progress.SetProgress(1, FINISHED);
    }

    public async Task LoadModAreaModels(string nsp, TaskProgress progress)
    {
        progress.SetCurrentTaskName(WAITING);
        if (GetModResource(nsp) is { } resource)
            await LoadTemplates(nsp, ResourceLabels.AREA_MODEL, resource.AreaModels, progress);
        // Set outside the condition, so the step ends as finished even for a mod without a
        // resource.
        progress.SetProgress(1, FINISHED);
    }

    public async Task LoadModMapModels(string nsp, TaskProgress progress)
    {
        progress.SetCurrentTaskName(WAITING);
        if (GetModResource(nsp) is { } resource)
            await LoadTemplates(nsp, ResourceLabels.MAP_MODEL, resource.MapModels, progress);
        progress.SetProgress(1, FINISHED);
    }

    /// <summary>Photographs all models of a mod, a few in each frame.</summary>
    public IEnumerator ShotModelIcons(string nsp, TaskProgress progress, int maxCountPerFrame)
    {
        // Both the resource and its list of model metas are needed; without either the coroutine
        // ends before its first frame.
        if (GetModResource(nsp) is not { ModelMetaList.metas: { } metas } resource)
            yield break;
        for (var i = 0; i < metas.Length; i++)
        {
            var meta = metas[i];
            var name = meta.GetPath();
            var id = new NamespaceID(nsp, name);
            if (!NamespaceID.IsValid(meta.Path))
                Log.LogWarning($"Model prefab {id} is missing.");
            else if (meta.Shot && ShotIcon(id, meta) is { } shot)
                AddIcon(shot);
            // Catches a missing prefab, a meta that wants no picture and a shot that gave null.
            // Without a default sprite the model gets no entry at all.
            if (!resource.ModelIcons.ContainsKey(name) && GetDefaultSpriteClone() is { } standIn)
                AddIcon(standIn);
            // The 1f makes this a division of floats: the third of four models gives 0.75.
            progress.SetProgress((i + 1f) / metas.Length, id.ToString());
            // With 8 a frame it pauses after the 8th model, the 16th and so on. The count must not
            // be zero, as a remainder by zero throws.
            if ((i + 1) % maxCountPerFrame == 0)
                yield return null;

            void AddIcon(Sprite icon)
            {
                resource.ModelIcons.Add(name, icon);
                resource.Sprites.Add(MODEL_ICONS + name, icon);
            }
        }
        progress.SetProgress(1, FINISHED);
    }

    /// <summary>Photographs all models once more, as sharp as the drawings are now.</summary>
    public IEnumerator ShotModelIconsAnew()
    {
        var count = 0;
        // The array is a snapshot, so the dictionaries may change while the coroutine waits for
        // the next frame.
        foreach (var (name, icon, mod) in modResources.SelectMany(static mod => mod.ModelIcons.Select(icon => (icon.Key, icon.Value, mod.Namespace))).ToArray())
        {
            var id = new NamespaceID(mod, name);
            // A model that wants no picture, or whose shot gives null, keeps the icon it has.
            if (GetModelMeta(id) is { Shot: true } meta && ShotIcon(id, meta) is { } shot)
                ReplaceCreatedSprite(icon, shot);
            // Counts the icons passed, whether shot or not: 20 of them pause after the 8th and the
            // 16th.
            if (++count % MOST_ICONS_A_FRAME == 0)
                yield return null;
        }
    }

    private Sprite? ShotIcon(NamespaceID id, ModelMeta meta) =>
        Main.ModelManager.ShotIcon(id, meta.Width, meta.Height, new Vector2(meta.XOffset, meta.YOffset), id.ToString());

    private async Task LoadMainModels(string nsp, TaskProgress progress)
    {
        var loading = progress.AddChild();
        var shots = progress.AddChild();
        loading.SetCurrentTaskName(WAITING);
        shots.SetCurrentTaskName(WAITING);
        await LoadModModels(nsp, loading);
        // Without a screen nobody looks at pictures.
        if (Main.Program.Device is not null)
            await Main.CoroutineManager.ToTask(ShotModelIcons(nsp, shots, MOST_ICONS_A_FRAME));
        // No picture is taken without a device, and ShotModelIcons stops early without metas, so
        // the node is finished here in each case.
        shots.SetProgress(1, FINISHED);
    }

    private async Task LoadTemplates<T>(string nsp, string label, Dictionary<string, T> templates, TaskProgress progress) where T : Component
    {
        foreach (var (id, template) in await LoadLabeledResources<SceneObject>(nsp, label, progress))
        {
            // A scene object without the wanted component is left out silently. The key is the
            // bare path, as the dictionary belongs to one mod.
            if (template.Get<T>() is { } model)
                templates.Add(id.Path, model);
        }
    }
}
