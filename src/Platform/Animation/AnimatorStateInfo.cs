namespace Lumo.Platform.Animation;

/// <summary>
/// Where an animator stands in a state: its name's hash, 0 for none, how often it has run through (1.25 for a quarter past any
/// whole number of times), and its length in seconds.
/// </summary>
public readonly record struct AnimatorStateInfo(int NameHash, float NormalizedTime, float Length);
