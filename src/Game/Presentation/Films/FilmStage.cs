namespace Quarn.Presentation;

/// <summary>The nodes that show one film on one screen: a mask in the screen's shape, and a puppet for each actor.</summary>
sealed class FilmStage
{
    const int StencilBits = 15; // Windows and views use the higher bits.

    readonly List<(FilmActor Actor, SVGMeshComponent Puppet)> cast = [];
    readonly Stencil masked;

    public FilmStage(Film film, Node screen, Drawing shape)
    {
        // Screens take turns at the stencil values, so that an actor who leaves one does not show on its neighbour.
        var reference = Game.State<Counter>().Stages++ % StencilBits + 1;
        masked = new(StencilUse.Masked, reference, ReadMask: StencilBits);

        Root = screen.CreateChild("Film");
        Root.Add(new SVGMeshComponent { Drawing = shape, Stencil = new(StencilUse.Writes, reference, WriteMask: StencilBits) });

        // The picture covers the screen without being distorted.
        var glass = new Rect(shape.Info.Min, shape.Info.Max);
        var picture = Root.CreateChild("Picture");
        picture.LocalXY = glass.Center;
        picture.LocalScale = new Vector2(MathF.Max(glass.Width / Film.Size.X, glass.Height / Film.Size.Y)).WithZ(1f);
        AddPuppets(film.Actors, picture, parentDepth: 0f);
        Root.LocalPosition = new(0f, 0f, Thickness / 2f);
    }

    public Node Root { get; }

    /// <summary>The depth that the puppets take up, half of it before the screen's node and half behind.</summary>
    public float Thickness { get; private set; }

    public void Pose(float time)
    {
        foreach (var (actor, puppet) in cast) actor.Pose(puppet, time);
    }

    void AddPuppets(Dictionary<string, FilmActor> actors, Node parent, float parentDepth)
    {
        foreach (var (name, actor) in actors)
        {
            var node = parent.CreateChild(name);
            var depth = Thickness;
            node.LocalPosition = new(0f, 0f, parentDepth - depth);
            cast.Add((actor, node.Add(new Puppet { Stencil = masked, Lighting = Lighting.Unlit })));

            foreach (var drawing in actor.AllDrawings)
            {
                SVGMeshResource.Instance.SubmitMeshCacheRequest(drawing, SVGToleranceLevel.Default);
                Thickness = MathF.Max(Thickness, depth + drawing.Info.Thickness + SVGRuntime.ZOffset);
            }
            AddPuppets(actor.Parts, node, depth);
        }
    }

    /// <summary>It is drawn only where the screen is, however large the actor, so it counts for nothing around that.</summary>
    sealed class Puppet : SVGMeshComponent
    {
        public override bool IsSolid => false;
    }

    sealed class Counter
    {
        public int Stages;
    }
}
