using System.Globalization;
using Lumo.Platform.Widgets;

namespace Lumo.Models.Components;

/// <summary>The time that is left, to the hundredth of a second.</summary>
public sealed class NightmareaperTimerModel : ModelComponent
{
    public Label? countdownText;

    public override void UpdateFrame(float deltaTime)
    {
        if (Model is null || countdownText is null)
            return;
        countdownText.Text = GetText(Model.GetProperty<int>("Timeout"));
        countdownText.Color = Model.GetProperty<Color>("Color");
    }

    public static string GetText(int ticks) =>
        TimeSpan.FromSeconds((double)ticks / Ticks.defaultTPS).ToString(@"mm\:ss\.ff", CultureInfo.InvariantCulture);
}
