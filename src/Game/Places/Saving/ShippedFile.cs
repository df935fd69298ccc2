namespace Quarn.Places;

/// <summary>A file that the build makes from a place, under its name in the content.</summary>
public sealed record ShippedFile(string Name, byte[] Bytes);
