namespace Lumo.View.Blueprints;

/// <summary>Cards that glide into slots of one size.</summary>
public abstract class ClassicBlueprintSet : BlueprintSet
{
    /// <summary>The empty frames behind the cards.</summary>
    public ElementList? slots;

    /// <summary>Where the first slot lies.</summary>
    public Vector2 offset;
    public Vector2 cellSize;

    /// <summary>The share of what is left of its way that a card goes in each frame.</summary>
    public float alignSpeed = 0.5f;

    public virtual void SetSlotCount(int count) => slots!.updateList(count);
    public Vector3 GetBlueprintPosition(int index) => Cards.ListRoot.ToScene(new(GetBlueprintLocalPosition(index), 0));

    /// <summary>Where a slot lies among the cards, whether it exists or not.</summary>
    public Vector2 GetBlueprintLocalPosition(int index) =>
        offset + (horizontal ? new Vector2(index * cellSize.X, 0) : new Vector2(0, -index * cellSize.Y));

    protected override void OnFrame(float deltaTime)
    {
        for (var i = 0; i < GetBlueprintCount(); i++)
        {
            if (GetBlueprintAt(i) is { } card)
                card.Object.LocalPosition = Vector3.Lerp(card.Object.LocalPosition, new(GetBlueprintLocalPosition(i), 0), alignSpeed);
        }
    }
}
