namespace Lumo.Metas;

/// <summary>A picture of a character, in layers from back to front.</summary>
public sealed class TalkCharacterVariant
{
    public required NamespaceID id { get; init; }
    public XMLConditionList? unlock { get; init; }
    public int width { get; init; }
    public int height { get; init; }
    public float pivotX { get; init; }
    public float pivotY { get; init; }
    /// <summary>How far it reaches out to the left and to the right.</summary>
    public Vector2 widthExtend { get; init; }
    public required IReadOnlyList<TalkCharacterLayer> layers { get; init; }
}
