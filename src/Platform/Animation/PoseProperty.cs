namespace Lumo.Platform.Animation;

/// <summary>What clips move of an object itself.</summary>
internal enum PoseProperty
{
    X,
    Y,
    Z,
    TurnX,
    TurnY,
    Turn,
    ScaleX,
    ScaleY,
    Active,
}
