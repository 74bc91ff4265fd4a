using System.Collections;

namespace Lumo.Levels;

/// <summary>The ways between the parts of a level. Each ends when it has arrived.</summary>
public interface ILevelTransitionController
{
    IEnumerator GameStartToLawnTransition();
    IEnumerator MoveCameraToLawn();
    IEnumerator MoveCameraToChoose();
}
