using Lumo.Platform.Rendering;
using Lumo.Platform.Widgets;

namespace Lumo.View.Models;

/// <summary>A model that is drawn with pictures of the interface, as those of blueprints are.</summary>
public sealed class UIModel : Model
{
    public Canvas? canvas;
    public ModelGroupUI? group;

    public override ModelGroup GraphicGroup => ImageGroup;
    public ModelGroupUI ImageGroup => group!;

    public override void Init(NamespaceID? id, Camera? camera, int seed)
    {
        base.Init(id, camera, seed);
        canvas!.Camera = camera;
    }

    protected override SerializableModelData CreateSerializable() => new SerializableUIModelData();

    protected override void UpdateElements()
    {
        canvas = Object.Get<Canvas>() ?? Object.Add<Canvas>();
        group = Object.Get<ModelGroupUI>() ?? Object.Add<ModelGroupUI>();
    }
}
