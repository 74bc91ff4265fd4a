namespace Lumo.View.Models;

/// <summary>The scenery of a level. One of its presets is shown, which the stage chooses.</summary>
public sealed class AreaModel : Model
{
    public ModelGroupArea? group;
    public List<AreaModelPreset> presets = [];

    private string? currentPreset;

    public override ModelGroup GraphicGroup => RendererGroup;
    public ModelGroupArea RendererGroup => group!;

    /// <summary>Shows the preset of a name, or the first where there is none.</summary>
    public void SetPreset(string? name)
    {
        foreach (var preset in presets)
            preset.SetActive(preset.GetName() == name);
        if (!presets.Exists(preset => preset.GetName() == name))
            presets.FirstOrDefault()?.SetActive(true);
        // Kept even if it is unknown: a later version may have it.
        currentPreset = name;
    }

    protected override SerializableModelData CreateSerializable() => new SerializableAreaModelData { currentPreset = currentPreset };

    protected override void LoadSerializable(SerializableModelData saved)
    {
        if (saved is SerializableAreaModelData area)
            SetPreset(area.currentPreset);
    }

    protected override void UpdateElements()
    {
        group = Object.Get<ModelGroupArea>() ?? Object.Add<ModelGroupArea>();
        ModelHelper.ReplaceList(presets, Object.GetAllInChildren<AreaModelPreset>(true)
            .Where(preset => preset.Object != Object && ModelHelper.IsDirectChild<Model>(preset, this)));
    }
}
