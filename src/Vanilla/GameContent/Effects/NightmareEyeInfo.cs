namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>One of the hundred eyes in the dark.</summary>
public readonly record struct NightmareEyeInfo(Vector3 position, float angle, float scale, int time);
