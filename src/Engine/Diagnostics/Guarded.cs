/*
 * Both Raise methods lead to Each, which calls the handlers one by one and logs what one throws
 * before it goes on to the next.
 */
namespace Quarn.Engine;

/// <summary>Raises an event so that an exception in one handler does not keep the others from being called.</summary>
public static class Guarded
{
    public static void Raise(Action? handlers, string occasion) => Each(handlers, 0, static (handler, _) => handler(), occasion);

    public static void Raise<T>(Action<T>? handlers, T argument, string occasion) =>
        Each(handlers, argument, static (handler, argument) => handler(argument), occasion);

    static void Each<THandler, T>(THandler? handlers, T argument, Action<THandler, T> call, string occasion)
        where THandler : Delegate
    {
        // Null, an event without handlers, gives nothing to enumerate.
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            try
            {
                call(handler, argument);
            }
            catch (Exception error)
            {
                // Target is the object whose method was subscribed; when that is a component, the
                // log names it.
                Log.Exception(error, handler.Target is Component component ? $"{occasion}, {component}" : occasion);
            }
        }
    }
}
