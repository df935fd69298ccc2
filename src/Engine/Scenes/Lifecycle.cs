/*
 * Keeps hooks in step with the tree. Refresh and Bury first let Spread set the active flags and
 * collect the components of the nodes that changed, and only then does Settle stop routines and
 * call hooks, so hooks meet finished flags. Doom merely queues an entity; BuryDoomed later takes
 * it through its last hooks and marks it gone.
 */
namespace Quarn.Engine;

/// <summary>Takes components from created to removed. Any hook may switch, move or destroy anything.</summary>
sealed class Lifecycle(World world)
{
    readonly Queue<Entity> doomed = new();
    readonly Stack<List<Component>> spareLists = new(); // Hooks wake other trees, so several lists are in use at once.

    /// <summary>
    /// Updates trees after their Active flags changed: first every Created hook, then every TurnedOn or TurnedOff.
    /// </summary>
    public void Refresh(params ReadOnlySpan<Node> nodes)
    {
        var changed = spareLists.TryPop(out var spare) ? spare : [];
        foreach (var node in nodes)
        {
            // A node put under a destroyed parent is destroyed too; being marked as leaving, it
            // then spreads as inactive.
            if (node.Parent is { IsGone: true }) MarkGone(node);
            // A root has no parent to ask, so it counts as active ground exactly when it belongs
            // to a scene.
            Spread(node, node.Parent?.ActiveInTree ?? node.Scene is not null, changed);
        }
        Settle(changed);
    }

    public void Wake(Component component)
    {
        if (component is Renderer) world.Stage.RendererCame();
        Create(component);
        Switch(component);
    }

    public void Switch(Component component)
    {
        // Judged afresh at each call, not when the change was collected. If an earlier hook has
        // undone the change, or a component is listed twice, the next line returns without a hook.
        var live = component is { On: true, IsCreated: true, IsLeaving: false, Node.ActiveInTree: true };
        if (live == component.IsLive) return;

        // Set before the hook: a TurnedOn that switches its own component off then gets its
        // TurnedOff at once.
        component.IsLive = live;
        if (live)
        {
            component.Turn++;
            world.Hooks.Enlist(component);
            Hooks.Call(component, static component => component.TurnedOn());
        }
        else Hooks.Call(component, static component => component.TurnedOff());
    }

    public void Doom(Entity entity)
    {
        if (entity.IsDoomed || entity.IsGone) return;

        entity.IsDoomed = true;
        doomed.Enqueue(entity);
    }

    public void BuryDoomed()
    {
        // Runs until the queue is empty, so it also buries what the hooks doom on the way.
        while (doomed.TryDequeue(out var entity))
        {
            if (entity is Node node) Bury(node);
            else Bury((Component)entity);
        }
    }

    public void Bury(Scene scene)
    {
        // A loop, because hooks may make new roots while the old ones are destroyed.
        while (scene.Roots.Count > 0) Bury([.. scene.Roots]);
    }

    public void Bury(params ReadOnlySpan<Node> nodes)
    {
        var changed = spareLists.TryPop(out var spare) ? spare : [];
        foreach (var node in nodes)
        {
            // Only the top nodes are marked here. Those below are marked in Dismiss, which leaves
            // hooks the chance to move them out first.
            node.IsDoomed = node.IsLeaving = true;
            Spread(node, false, changed);
        }
        Settle(changed);

        // All hooks of all the trees run before any node is unlinked, so they still find their
        // parents and neighbours.
        foreach (var node in nodes) Dismiss(node);
        foreach (var node in nodes)
        {
            node.Unlink();
            MarkGone(node);
        }
        world.TreeVersion++;
    }

    void Bury(Component component)
    {
        Dismiss(component);
        component.StopRoutines();
        component.IsGone = true;
        component.Node.Drop(component);
    }

    void Spread(Node node, bool aboveIsActive, List<Component> changed)
    {
        var active = aboveIsActive && node is { Active: true, IsLeaving: false };
        // An unchanged node ends the walk, which relies on the nodes below already agreeing with
        // it.
        if (active == node.ActiveInTree) return;

        node.ActiveInTree = active;
        world.TreeVersion++;
        foreach (var component in node.Components) changed.Add(component);
        if (!active && node.RunningRoutines > 0) world.Routines.CutOff(node);
        foreach (var child in node.Children) Spread(child, active, changed);
    }

    void Settle(List<Component> changed)
    {
        // Comes first, now that all flags are set, because stopping runs the routines' finally
        // blocks.
        world.Routines.StopThoseCutOff();
        foreach (var component in changed) Create(component);
        foreach (var component in changed) Switch(component);
        changed.Clear();
        spareLists.Push(changed);
    }

    void Create(Component component)
    {
        // In a world that is not playing, components stay uncreated, and so Switch never makes
        // them live.
        if (!world.IsPlaying || component is not { IsCreated: false, IsLeaving: false, Node.ActiveInTree: true }) return;

        component.IsCreated = true;
        Hooks.Call(component, static component => component.Created());
    }

    // Removes the tree's components. An earlier node's hooks may move a later node out of the tree, which then survives.
    void Dismiss(Node tree)
    {
        foreach (var node in tree.Walk(includeInactive: true))
        {
            if (!node.IsWithin(tree)) continue;

            node.IsLeaving = true;
            // Counts by index because a hook may add components to the node, which would break a
            // foreach; those added are dismissed too.
            for (var i = 0; i < node.Components.Count; i++) Dismiss(node.Components[i]);
        }
    }

    void Dismiss(Component component)
    {
        // A hook may bury the same component again; this keeps Removed from being called twice.
        if (component.IsLeaving) return;

        component.IsLeaving = true;
        // With IsLeaving set, Switch finds the component not live and calls TurnedOff if it was.
        Switch(component);
        if (component.IsCreated) Hooks.Call(component, static component => component.Removed());
    }

    static void MarkGone(Node node)
    {
        node.IsGone = node.IsLeaving = true;
        foreach (var component in node.Components) component.IsGone = true;
        foreach (var child in node.Children) MarkGone(child);
    }
}
