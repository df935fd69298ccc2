namespace Quarn.Substances;

/// <summary>A pot or patch: seed bags pour only into the containers below one.</summary>
public interface IGrowsCrops;
