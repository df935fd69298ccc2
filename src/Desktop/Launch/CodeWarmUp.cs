using System.Reflection;
using System.Runtime.CompilerServices;
using Quarn.VectorArt;

namespace Quarn.Desktop;

/// <summary>
/// Has the runtime compile the game's methods on another thread, while the window opens and the intro plays. Otherwise each is
/// compiled at its first call, which takes most of the time of entering the first place, and holds up a toy's first frame.
/// </summary>
public static class CodeWarmUp
{
    const BindingFlags AllItsOwn =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    public static void Begin()
    {
        if (Environment.ProcessorCount == 1) return;

        // Each thread first loads its assembly, which takes time too.
        Func<Assembly>[] assemblies =
            [() => typeof(World).Assembly, () => typeof(SvgBundle).Assembly, () => typeof(Game).Assembly];
        foreach (var load in assemblies)
            new Thread(() => Compile(load())) { Name = "Code warm-up", IsBackground = true }.Start();
    }

    static void Compile(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            foreach (var method in type.GetMethods(AllItsOwn).Concat<MethodBase>(type.GetConstructors(AllItsOwn)))
                if (IsWorthCompiling(method)) Compile(method);
            if (type.IsDefined(typeof(FilledAtStartAttribute))) RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        }
    }

    // Catches every exception, because it would end the game: a method that cannot be compiled here may never be called either.
    static void Compile(MethodBase method)
    {
        try
        {
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
        catch (Exception error)
        {
            Log.Info($"{method.DeclaringType}.{method.Name} is not compiled ahead: {error.Message}");
        }
    }

    // Generic code is compiled for its arguments, which are not known here. The members that records get are rarely called.
    static bool IsWorthCompiling(MethodBase method) =>
        method is { IsAbstract: false, ContainsGenericParameters: false }
        && method.Name is not ("ToString" or "PrintMembers" or "Deconstruct")
        && !method.Attributes.HasFlag(MethodAttributes.PinvokeImpl) // Its library may belong to another system.
        && !method.MethodImplementationFlags.HasFlag(MethodImplAttributes.Runtime);
}
