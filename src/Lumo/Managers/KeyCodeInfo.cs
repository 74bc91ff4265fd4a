using Lumo.Platform.Input;

namespace Lumo.Managers;

/// <summary>A key that can be bound.</summary>
/// <param name="name">Not translated yet.</param>
public sealed record KeyCodeInfo(KeyCode code, string name);
