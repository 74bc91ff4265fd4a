using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Show;

/// <summary>Counts the energy that was gathered and spent.</summary>
public sealed class Purse : Component
{
    private int shown;

    public int Amount { get; set; } = 175;
    public Label? Text { get; set; }

    /// <summary>Where in the scene it is seen.</summary>
    public Vector3 Place { get; set; } = new(1.43f, 5.55f, -5);

    public void Add(int amount) => Amount = Math.Max(0, Amount + amount);

    // The figures run after the amount, as on a till.
    protected override void OnFrame(float deltaTime)
    {
        shown += Math.Clamp(Amount - shown, -5, 5);
        Text?.Text = shown.ToString(System.Globalization.CultureInfo.InvariantCulture);
    }
}
