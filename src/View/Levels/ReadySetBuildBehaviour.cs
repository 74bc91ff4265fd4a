using Lumo.Platform.Animation;

namespace Lumo.View.Levels;

/// <summary>Begins the level when "Ready, set, build!" has been said.</summary>
public sealed class ReadySetBuildBehaviour : StateBehaviour
{
    public override void OnExit(Animator animator) => animator.Object.Get<LevelUIPreset>()?.CallStartGame();
}
