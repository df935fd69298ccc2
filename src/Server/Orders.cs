using System.Text.Json.Nodes;

namespace Quarn.Server;

enum Fault { None, Fail, Junk, Silence, Reject }

/// <summary>What the server has been told to pretend: that it is broken in some way, or that an update exists.</summary>
sealed class Orders
{
    public const string Path = "/orders";

    readonly List<(string Prefix, Fault Fault)> faults = [];

    public bool UpdateExists { get; private set; }

    public Fault FaultFor(string path) =>
        path == Path ? Fault.None : faults.FindLast(order => path.StartsWith(order.Prefix, StringComparison.Ordinal)).Fault;

    /// <param name="body">Its "order", and for a fault the beginning of the "path" that is to have it.</param>
    public bool TryTake(JsonObject body)
    {
        var order = (string?)body["order"];
        if (order == "update") UpdateExists = true;
        else if (order == "mend") Forget();
        else if (Enum.TryParse<Fault>(order, ignoreCase: true, out var fault)) faults.Add(((string?)body["path"] ?? "", fault));
        else return false;
        return true;
    }

    void Forget()
    {
        faults.Clear();
        UpdateExists = false;
    }
}
