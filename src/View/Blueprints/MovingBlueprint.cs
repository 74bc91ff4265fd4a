using Lumo.Platform.Scenes;

namespace Lumo.View.Blueprints;

/// <summary>Flies a card from one place to another, once.</summary>
public sealed class MovingBlueprint : Component
{
    /// <summary>The share of the way that it flies in a second.</summary>
    public float moveSpeed = 5;
    public PositionTransition? transition;

    private bool moving;
    private Blueprint? blueprint;

    public event Action<MovingBlueprint>? OnMotionFinished;

    public void SetBlueprint(Blueprint card)
    {
        blueprint = card;
        card.Object.SetParent(Object);
        card.Object.LocalPosition = Vector3.Zero;
    }

    /// <summary>Follows its target wherever that goes.</summary>
    public void SetMotion(Vector3 startPosition, SceneObject target)
    {
        transition!.setTargetTransform(target);
        Start(startPosition);
    }

    public void SetMotion(Vector3 startPosition, Vector3 targetPosition)
    {
        transition!.setTargetPosition(targetPosition);
        Start(startPosition);
    }

    public void Finish()
    {
        if (!moving)
            return;
        moving = false;
        transition!.time = 1;
        OnMotionFinished?.Invoke(this);
    }

    protected override void OnFrame(float deltaTime)
    {
        if (!moving)
            return;
        transition!.time += deltaTime * moveSpeed;
        if (transition.time >= 1)
            Finish();
    }

    protected override void OnDisable() => Finish();

    private void Start(Vector3 startPosition)
    {
        // When it is switched on, it starts from where it lies.
        transition!.Enabled = true;
        transition.setStartPosition(startPosition);
        moving = true;
    }
}
