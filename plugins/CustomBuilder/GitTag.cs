namespace CustomBuilder;

/// <param name="TagHash">The commit, or the tag's own object.</param>
public sealed record GitTag(string Name, string TagHash);
