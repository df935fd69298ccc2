using System.Reflection;

namespace Quarn.Engine;

/// <summary>Content may call this public method, which takes nothing or one number, through a <see cref="Binding"/>.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class OperationAttribute : Attribute;

/// <summary>A call of a component's operation, which content writes as "path:Kind.Operation".</summary>
public sealed class Binding
{
    [Authored] readonly Component? target;
    [Authored] readonly string operation = "";

    public Binding(Component target, string operation)
    {
        this.target = target;
        this.operation = operation;
        Find(target, operation);
    }

    Binding() { }

    /// <summary>Does nothing when the target is gone.</summary>
    public void Invoke(float number = 0f)
    {
        if (!target.Exists()) return;

        var method = Find(target, operation);
        object[] arguments = [.. method.GetParameters().Select(parameter => Convert.ChangeType(number, parameter.ParameterType))];
        method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }

    static MethodInfo Find(Component target, string name)
    {
        var operations = Array.FindAll(target.GetType().GetMethods(), method => method.IsDefined(typeof(OperationAttribute)));
        if (Array.Find(operations, method => method.Name == name) is { } found) return found;

        var hint = Spelling.Suggest(name, operations.Select(method => method.Name));
        throw new ContentException($"{target.GetType().Name} has no operation \"{name}\".{hint}");
    }
}
