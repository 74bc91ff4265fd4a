namespace Lumo.Models.Components;

/// <summary>Keeps one shader value of the renderer beside it as it should be, and back to normal when it is disabled.</summary>
public abstract class ShaderPropertySetter<T> : ModelComponent
{
    private RendererElement? element;
    private bool enableTriggered;

    protected RendererElement? Element => element.Exists() ? element : element = Object.Get<RendererElement>();

    protected abstract void SetProperty(T value);
    protected abstract T GetDefaultValue();
    protected abstract T GetCurrentValue();

    public void ResetProperty() => SetProperty(GetDefaultValue());
    public void UpdateProperty() => SetProperty(GetCurrentValue());

    public override void UpdateFrame(float deltaTime) => UpdateProperty();

    protected override void OnEnable() => enableTriggered = true;

    protected override void OnDisable()
    {
        enableTriggered = false;
        ResetProperty();
    }

    // What wakes up in this frame must not be seen without it.
    protected override void OnLateFrame(float deltaTime)
    {
        if (!enableTriggered)
            return;
        enableTriggered = false;
        UpdateProperty();
    }
}
