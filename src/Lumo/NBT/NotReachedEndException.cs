namespace Lumo.NBT;

/// <summary>A document was closed in the middle.</summary>
public class NotReachedEndException(string message = "Try to close a NBT tag which not reached end.", Exception? innerException = null)
    : Exception(message, innerException);
