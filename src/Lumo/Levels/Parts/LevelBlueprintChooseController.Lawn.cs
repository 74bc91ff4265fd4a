/*
 * Runs the trip to the lawn and back as one routine, which ViewLawn starts, which waits until the
 * return click handler from Init sets viewLawnFinished, and which keeps isViewingLawn true until
 * the panel is back, so that IsInteractable is false meanwhile.
 */
using System.Collections;
using Lumo.Platform.Routines;

namespace Lumo.Levels.Parts;

// A look at the lawn, before one goes on with what stands there.
public sealed partial class LevelBlueprintChooseController
{
    private const int ADVICE_PRIORITY = 1000;

    private bool isViewingLawn;
    private bool viewLawnFinished;

    private void ViewLawn()
    {
        if (isViewingLawn)
            return;
        (isViewingLawn, viewLawnFinished) = (true, false);
        Run(ViewLawnRoutine());
    }

    private IEnumerator ViewLawnRoutine()
    {
        View.SetBlueprintChooseDisplaying(false);
        UI.SetReceiveRaycasts(false);
        yield return new WaitSeconds(1);
        yield return Controller.MoveCameraToLawn();

        // Input must be on again before the wait below, or the click that ends it could not
        // arrive.
        UI.SetReceiveRaycasts(true);
        UI.SetBlueprintsSortingToChoosing(false);
        View.SetViewLawnReturnBlockerActive(true);
        Level.ShowAdvice(LogicStrings.CONTEXT_ADVICE, LogicStrings.ADVICE_CLICK_TO_CONTINUE, ADVICE_PRIORITY, -1);
        while (!viewLawnFinished)
            yield return null;

        UI.SetBlueprintsSortingToChoosing(true);
        View.SetViewLawnReturnBlockerActive(false);
        Level.HideAdvice();
        yield return Controller.MoveCameraToChoose();
        View.SetBlueprintChooseDisplaying(true);
        (isViewingLawn, viewLawnFinished) = (false, false);
    }
}
