using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.ChapterTransitions;

/// <summary>Lets a title come out of the mist: it is seen several times at once, until all are in one place.</summary>
public sealed class ChapterTransitionBlurer : Component
{
    private const int ECHOES = 6;
    private const float ECHO_OPACITY = 0.3f;

    private readonly List<SpriteRenderer> echoes = [];

    public SpriteRenderer titleRenderer = null!;

    /// <summary>Moved by the animation: how far the echoes stand apart, in scene units.</summary>
    public float titleBlur;

    public void SetTitleBlur(float blur)
    {
        for (var i = 0; i < echoes.Count; i++)
        {
            var echo = echoes[i];
            var (y, x) = MathF.SinCos(i * MathF.Tau / ECHOES);
            echo.Object.LocalPosition = new Vector3(x, y, 0) * blur;
            echo.Sprite = titleRenderer.Sprite;
            echo.Color = titleRenderer.Color with { A = titleRenderer.Color.A * ECHO_OPACITY };
            echo.Enabled = blur > 0;
        }
        titleRenderer.Enabled = blur <= 0;
    }

    protected override void OnCreate()
    {
        for (var i = 0; i < ECHOES; i++)
            echoes.Add(new SceneObject("echo", titleRenderer.Object).Add(new SpriteRenderer { SortingOrder = titleRenderer.SortingOrder }));
    }

    protected override void OnLateFrame(float deltaTime) => SetTitleBlur(titleBlur);
}
