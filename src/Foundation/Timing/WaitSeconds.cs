namespace Lumo.Foundation.Timing;

/// <summary>What a routine hands its runner to rest for so many seconds of the game's time.</summary>
public sealed record WaitSeconds(float Seconds);
