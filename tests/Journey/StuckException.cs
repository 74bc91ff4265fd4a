namespace Lumo.Journey.Tests;

/// <summary>There is no way on.</summary>
internal sealed class StuckException(string message) : Exception(message);
