namespace Lumo.Platform.Animation;

/// <summary>How far an animator is on its way to another state; the duration counts seconds, or lengths of the state that it leaves.</summary>
public readonly record struct AnimatorTransitionInfo(float Duration, bool IsNormalized, float NormalizedTime);
