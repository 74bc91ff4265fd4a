namespace Lumo.Localization;

/// <summary>A file of a language pack, be it in a folder or in a zip file.</summary>
/// <param name="Path">From the pack's top, with slashes.</param>
internal sealed record PackFile(string Path, Func<byte[]> Read);
