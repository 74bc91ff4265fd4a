namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>A board, and how often an endless puzzle draws it.</summary>
public readonly record struct IZELayoutItem(NamespaceID id, float weight);
