namespace Quarn.Behaviours;

// What is relayed, and to whom.
public sealed partial class RemoteTapper : IChecksContent
{
    public enum TapTypeEnum { OnTap, OnStatelessTap, OnStepTap, OnHangObject }

    public enum TapEventType
    {
        None,
        SetSameAsThis,
        SetOppositeAsThis,
        SetOppositeAsThisWhenThisStateOn,

        /// <summary>The target flips whenever a finger comes down on the owner, whatever the owner's state.</summary>
        SetOppositeOfSelf,
        SetSameAsThisWhenThisStateOff,
        SetOppositeAsThisWhenThisStateOff,
    }

    /// <summary>One wire. Content writes ["/Lamp", SetSameAsThis].</summary>
    public readonly record struct RemoteTappable([property: Authored] Node Object, [property: Authored] TapEventType TapEvent)
    {
        public bool HasOwnRemoteTapper => Object.Get<RemoteTapper>() is not null;
    }

    /// <summary>Which of the owner's events is relayed.</summary>
    [Authored] public TapTypeEnum Type;

    /// <summary>If false, the targets are always switched silently.</summary>
    [Authored] public bool PlayEffectsIfAny = true;

    /// <summary>Silent switches are relayed too, so that the targets take the owner's state at every load.</summary>
    [Authored] public bool AllowTapsCalledSilently = true;

    /// <summary>If false, an owner that a tap switched on takes no taps until another wire switches it off.</summary>
    [Authored] public bool CanTurnOffLocally = true;

    /// <summary>While one of these is off, nothing is relayed and the owner takes no taps.</summary>
    [Authored] public ISwitchable[] TappablesRequiredToBeStateOn = [];

    /// <summary>Switches the required toggles on instead of waiting for them.</summary>
    [Authored] public bool SetRequiredTappablesToTrue;

    /// <summary>Seconds from the event to its relay. A silent switch is relayed at once.</summary>
    [Authored] public RangeFloat RandomDelay;

    /// <summary>Nodes that are made active or inactive.</summary>
    [Authored] public RemoteTappable[] Objects = [];

    /// <summary>Props, and anything else with a toggle.</summary>
    [Authored] public RemoteTappable[] EffectObjects = [];

    [Authored] public RemoteTappable[] LiquidSources = [];
    [Authored] public RemoteTappable[] SceneLamps = [];
    [Authored] public RemoteTappable[] SceneObjects = [];
    [Authored] public RemoteTappable[] GlowInTheDarks = [];

    // These two act on a stateless tap only.
    [Authored] public Item[] ObjectSpawnersToTrigger = [];
    [Authored] public EffectObject[] StatelessTappablesToTap = [];

    /// <summary>Each goes one step on at every relay, except that of a silent switch.</summary>
    [Authored] public EffectObject[] StepTappablesToTap = [];

    public void CheckContent(Action<string> complain)
    {
        var (hasOwner, hasParser) = (Toggle is not null || Source is not null || Hook is not null, Parser is not null);
        if (!hasOwner && !hasParser)
            complain($"{Node.Name}'s RemoteTapper's owner couldn't find a valid owner! The currently supported types are:"
                + "\n- EffectObject,\n- Item,\n- SceneLamp,\n- LiquidSource,\n- Hook,\n- TouchParser");

        var isSupported = Type switch
        {
            TapTypeEnum.OnTap => Toggle is not null || Source is not null || (hasParser && !hasOwner),
            TapTypeEnum.OnStatelessTap => Stateless is not null,
            TapTypeEnum.OnStepTap => Prop is not null || (hasParser && (!hasOwner || Node.Get<SceneObject>() is not null)),
            TapTypeEnum.OnHangObject => Hook is not null,
            _ => false,
        };
        if (!isSupported)
            complain($"{Node.Name}'s RemoteTapper is using {Type} as Type, which is not supported by its owner! "
                + "Please change or implement support!");

        foreach (var targets in Targets) targets.Check(complain);
    }
}
