namespace Quarn.Core;

/// <summary>Single axes of a node's local place and scale; setting one keeps the others.</summary>
public static class NodeExtensions
{
    extension(Node node)
    {
        /// <summary>The name without the mark of what was made from a template or a record.</summary>
        public string AuthoredName => node.Name.Replace("(Clone)", "");

        public float LocalX
        {
            get => node.LocalPosition.X;
            set => node.LocalPosition = node.LocalPosition with { X = value };
        }

        public float LocalY
        {
            get => node.LocalPosition.Y;
            set => node.LocalPosition = node.LocalPosition with { Y = value };
        }

        public float LocalZ
        {
            get => node.LocalPosition.Z;
            set => node.LocalPosition = node.LocalPosition with { Z = value };
        }

        public Vector2 LocalXY
        {
            get => node.LocalPosition.XY;
            set => node.LocalPosition = new(value, node.LocalPosition.Z);
        }

        public float LocalScaleX
        {
            get => node.LocalScale.X;
            set => node.LocalScale = node.LocalScale with { X = value };
        }

        public float LocalScaleY
        {
            get => node.LocalScale.Y;
            set => node.LocalScale = node.LocalScale with { Y = value };
        }

        public float LocalScaleZ
        {
            get => node.LocalScale.Z;
            set => node.LocalScale = node.LocalScale with { Z = value };
        }

        public Vector2 LocalScaleXY
        {
            get => node.LocalScale.XY;
            set => node.LocalScale = new(value, node.LocalScale.Z);
        }

        /// <summary>Resets the local position, angles and scale.</summary>
        public void ResetPlace() => (node.LocalPosition, node.LocalAngles, node.LocalScale) = (default, default, Vector3.One);

        /// <summary>The first node with this name, depth first, starting with the node itself.</summary>
        public Node? FindRecursively(string name)
        {
            if (node.Name == name) return node;

            foreach (var child in node.Children)
                if (child.FindRecursively(name) is { } found) return found;
            return null;
        }
    }
}
