/*
 * Copies the model's Text and Color to the label at Init and again in each frame, so later changes
 * show; a missing text becomes empty.
 */
using Lumo.Platform.Widgets;

namespace Lumo.Models.Components;

/// <summary>Words that rise from the lawn.</summary>
public sealed class FloatingTextModel : ModelComponent
{
    public Label? text;

    public override void Init() => UpdateText();
    public override void UpdateFrame(float deltaTime) => UpdateText();

    private void UpdateText()
    {
        if (text is null || Model is null)
            return;
        text.Text = Model.GetProperty<string>("Text") ?? string.Empty;
        text.Color = Model.GetProperty<Color>("Color");
    }
}
