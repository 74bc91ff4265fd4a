using Lumo.Platform.Animation;
using Lumo.Platform.Widgets;

namespace Lumo.View.Levels;

public sealed class EnergyPanel : LevelUIUnit
{
    public Animator? textAnimator;
    public Label? energyText;

    public void SetEnergy(string energy) => energyText!.Text = energy;

    /// <summary>Shows the player that there is too little.</summary>
    public void FlickerEnergy() => textAnimator!.SetTrigger("Flicker");
}
