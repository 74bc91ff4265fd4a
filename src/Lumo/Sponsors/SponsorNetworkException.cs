namespace Lumo.Sponsors;

/// <summary>The service did not answer as it should.</summary>
public sealed class SponsorNetworkException(string message, Exception? inner = null) : Exception(message, inner);
