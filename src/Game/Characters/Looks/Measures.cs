namespace Quarn.Characters;

/// <summary>A part of a figure that remembers where it rests, and must learn it anew when the figure grows.</summary>
public interface IHasRestPose
{
    void TakeRestPose();
}

/// <summary>Gives a living figure the pivots and areas of another build.</summary>
static class Measures
{
    public static void Copy(Node from, Node to)
    {
        foreach (var (model, area) in from.GetAll<CollisionArea>().Zip(to.GetAll<CollisionArea>())) area.Values = model.Values;
        foreach (var part in to.Children)
            if (from.Find(part.Name) is { } model && part.Get<ComponentContainer>() is not { IsBaseObject: true })
                CopyPart(model, part);
    }

    static void CopyPart(Node model, Node part)
    {
        part.LocalXY = model.LocalXY;
        part.LocalScale = model.LocalScale;

        // The tilt of the head is the person's own, and all that is on a head is the same at every age.
        if (part.Name == nameof(BodyPart.Head)) return;

        part.LocalAngle = model.LocalAngle;
        Copy(model, part);
        foreach (var joint in part.GetAll<IHasRestPose>()) joint.TakeRestPose();
    }
}
