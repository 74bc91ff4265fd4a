using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;
using Lumo.View.ChapterTransitions;

namespace Lumo.Scenes;

/// <summary>Turns the sky from one chapter to the next. Its animation says when it is over.</summary>
public sealed class ChapterTransitionController : GameComponent
{
    private TaskCompletionSource? tcs;

    public Animator animator = null!;
    public ChapterTransition ui = null!;

    public async Task DisplayAsync(NamespaceID id, bool end)
    {
        tcs = new TaskCompletionSource();
        Display(id, end);
        await tcs.Task;
        tcs = null;
    }

    public void Display(NamespaceID id, bool end)
    {
        Object.Active = true;
        if (Main.ResourceManager.GetChapterTransitionMeta(id) is not { } meta)
            return;
        animator.SetInt("Mode", end ? ChapterTransitionMeta.MODE_END : meta.Mode);
        ui.SetWheelRootRotation(meta.Angle);
        ui.SetTitleSprite(Main.GetFinalSprite(meta.TextSprite));
    }

    public void Hide() => Object.Active = false;

    public void CallEnd() => tcs?.TrySetResult();
}
