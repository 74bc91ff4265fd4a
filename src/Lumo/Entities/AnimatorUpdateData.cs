using Lumo.Platform.Animation;

namespace Lumo.Entities;

/// <summary>An animator that is to be moved in this frame, and how fast.</summary>
public readonly record struct AnimatorUpdateData(Animator animator, float speed);
