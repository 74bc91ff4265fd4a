/*
 * Turns the model's countdown from ticks into whole seconds each frame.
 */
using System.Globalization;
using Lumo.Platform.Widgets;

namespace Lumo.Models.Components;

/// <summary>The seconds until something breaks out.</summary>
public sealed class BreakoutBoardModel : ModelComponent
{
    public Label? countdownText;

    public override void UpdateFrame(float deltaTime)
    {
        var ticks = Model?.GetProperty<int>("Countdown") ?? 0;
        // Rounds up, so the last tick still reads 1, and the text goes empty only at zero or
        // below.
        countdownText?.Text = ticks < 1 ? string.Empty : ((ticks + Ticks.defaultTPS - 1) / Ticks.defaultTPS).ToString(CultureInfo.InvariantCulture);
    }
}
