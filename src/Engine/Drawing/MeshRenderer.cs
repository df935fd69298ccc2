namespace Quarn.Engine;

/// <summary>Shows a mesh that code gives it.</summary>
public sealed class MeshRenderer : Renderer;
