using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Widgets;

namespace Lumo.View.Talks;

/// <summary>The stage of a talk: pictures and colours before and behind those who speak, their words, and a way to go on or to skip it.</summary>
public sealed class TalkUI : Component
{
    public TalkItem talkItem = null!;
    public SpeechBubble speechBubble = null!;
    public Button skipButton = null!;
    public RaycastReceiver raycastReceiver = null!;
    public SceneObject blockerObject = null!;
    public WidgetGroup foregroundCanvasGroup = null!;
    public Image foregroundImage = null!;
    public FloatFader foregroundFader = null!;
    public Image forecolorImage = null!;
    public ColorFader forecolorFader = null!;
    public WidgetGroup backgroundCanvasGroup = null!;
    public Image backgroundImage = null!;
    public FloatFader backgroundFader = null!;
    public Image backcolorImage = null!;
    public ColorFader backcolorFader = null!;
    public List<SceneObject> shakeRoots = [];

    /// <summary>A press counts, not a release.</summary>
    public event Action? OnClick;
    public event Action? OnSkipClick;

    public void SetSpeechBubbleShowing(bool showing) => speechBubble.SetShowing(showing);
    public void SetSpeechBubbleText(string text) => speechBubble.SetText(text);
    public void SetSpeechBubbleDirection(int direction) => speechBubble.SetDirection(direction);
    public void ForceReshowSpeechBubble() => speechBubble.ForceReshow();

    public void SetSkipButtonActive(bool active) => skipButton.Object.Active = active;
    public void SetBlockerActive(bool active) => blockerObject.Active = active;
    public void SetRaycastReceiverActive(bool active) => raycastReceiver.Object.Active = active;

    public void SetForegroundSprite(Sprite? sprite) => foregroundImage.Sprite = sprite;
    public void SetForegroundAlpha(float alpha) => foregroundFader.Value = alpha;
    public float GetForegroundAlpha() => foregroundFader.Value;
    public void StartForegroundFade(float target, float duration) => foregroundFader.StartFade(target, duration);

    public void SetBackgroundSprite(Sprite? sprite) => backgroundImage.Sprite = sprite;
    public void SetBackgroundAlpha(float alpha) => backgroundFader.Value = alpha;
    public float GetBackgroundAlpha() => backgroundFader.Value;
    public void StartBackgroundFade(float target, float duration) => backgroundFader.StartFade(target, duration);

    public void SetForecolor(Color color) => forecolorFader.Value = color;
    public void StartForecolorFade(Color target, float duration) => forecolorFader.StartFade(target, duration);
    public void SetBackcolor(Color color) => backcolorFader.Value = color;
    public void StartBackcolorFade(Color target, float duration) => backcolorFader.StartFade(target, duration);

    public void ShowTalkItem(Sprite? sprite)
    {
        talkItem.ForceShow();
        talkItem.SetShowing(true);
        talkItem.SetSprite(sprite);
    }

    public void HideTalkItem() => talkItem.SetShowing(false);

    public void SetShake(Vector3 shake)
    {
        foreach (var root in shakeRoots)
        {
            if (!root.IsDestroyed)
                root.LocalPosition = shake;
        }
    }

    protected override void OnCreate()
    {
        SetSkipButtonActive(false);
        SetBlockerActive(false);
        SetRaycastReceiverActive(false);
        skipButton.OnClick += () => OnSkipClick?.Invoke();
        // The second click on an answer would turn a page that nobody has read.
        raycastReceiver.OnPointerDown += pointer =>
        {
            if (!pointer.IsSecondClick)
                OnClick?.Invoke();
        };
        foregroundFader.OnValueChanged += alpha => foregroundCanvasGroup.Opacity = alpha;
        backgroundFader.OnValueChanged += alpha => backgroundCanvasGroup.Opacity = alpha;
        forecolorFader.OnValueChanged += color => forecolorImage.Color = color;
        backcolorFader.OnValueChanged += color => backcolorImage.Color = color;
    }
}
