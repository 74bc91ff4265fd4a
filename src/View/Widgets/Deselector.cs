using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Widgets;

/// <summary>Takes the keys from whatever has them, for templates to call.</summary>
public sealed class Deselector : Component
{
    public void Deselect() => Tree.Share<TextFocus>().Field?.Deactivate();
}
