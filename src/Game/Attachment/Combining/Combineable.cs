namespace Quarn.Attachment;

/// <summary>Food that joins other food to a dish or a stack of slices. So far it keeps its state; nothing combines yet.</summary>
public sealed class Combineable : VornComponent
{
    [Authored] public bool Enabled;
    [Authored] public CombineIDEnum CombineID = CombineIDEnum.None;
    [Authored] public CollisionArea? CombineArea;
    [Authored] public CollisionArea? AlternativeCombineArea;
    [Authored] public bool SliceInCookingContainer;
    [Authored] public bool IsSliced;

    /// <summary>The item holds a stack of slices.</summary>
    [Authored] public bool IsSliceCombo;

    [Authored] public Template? BottomSliceTemplateReference;
    [Authored] public Template? TopSliceTemplateReference;

    public void Start() { }

    public void Enable() { }

    public void Disable() { }

    public void DetachSlice() { }

    public bool Combine() => false;
}

public readonly record struct SerializableCombineable(bool IsSliced)
{
    public static SerializableCombineable Of(Combineable food) => new(food.IsSliced);

    public static SerializableCombineable Read(SaveDataReader reader) => new(reader.ReadBool());

    public void Write(SaveDataWriter writer) => writer.WriteBool(IsSliced);

    public void Load(Combineable food) => food.IsSliced = IsSliced;
}
