using Lumo.Platform.Widgets;

namespace Lumo.View.Models.Elements;

/// <summary>Stands beside a picture of the interface.</summary>
public sealed class ImageElement : GraphicElement
{
    private Image? _image;

    public Image? Image => _image ??= Object.Get<Image>();

    public override SerializableGraphicElement ToSerializable() => new SerializableImageElement();
}
