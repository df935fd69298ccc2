namespace Quarn.Characters;

/// <summary>The drawn parts of a figure. Each is the name of a node in the rig.</summary>
public enum BodyPart
{
    Head, Ears, EarsAccessory, HairFront, HairBack, HairFacialFront, HairFacialBack,
    Blush, Eyebrows, EyebrowsAccessory, Eyes, Freckles, Mouth, Nose, NoseAccessory, Wrinkles, Scar,
    Torso, TorsoBack, TorsoAccessory, ShirtFront, ShirtBack,
    ArmLeftMesh, ArmLeftAccessory, LeftSleeve, ArmRightMesh, ArmRightAccessory, RightSleeve,
    LegLeftMesh, LegLeftAccessory, LeftPant, LegRightMesh, LegRightAccessory, RightPant,
}
