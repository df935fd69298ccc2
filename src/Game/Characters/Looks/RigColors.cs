using static Quarn.Characters.BodyPart;

namespace Quarn.Characters;

/// <summary>Which shapes of which parts each colour of a look belongs to.</summary>
public static class RigColors
{
    extension(Rig rig)
    {
        public void SetColors(in CharacterFeatureSet look)
        {
            rig.TintIfSet(look.SkinColor, UserType.Skin,
                LegLeftMesh, LegRightMesh, ArmLeftMesh, ArmRightMesh, Torso, TorsoBack, Head, Ears);
            rig.TintIfSet(look.BlushColor, UserType.Blush, Blush);
            rig.TintIfSet(look.EyebrowsColor, UserType.Hair, Eyebrows);
            rig.TintIfSet(look.NoseColor, UserType.Nose, Nose);
            rig.TintIfSet(look.FrecklesColor, UserType.Freckle, Freckles, ArmLeftMesh, ArmRightMesh);
            rig.TintIfSet(look.WrinklesColor, UserType.Wrinkle, Wrinkles);
            rig.TintIfSet(look.ScarColor, UserType.Scar, Scar);
            rig.TintIfSet(look.HairColor, UserType.Hair, HairFront, HairBack);
            rig.TintIfSet(look.BodyHairColor, UserType.Hair, Torso, TorsoBack, LegLeftMesh, LegRightMesh);
            rig.TintIfSet(look.ArmHairColor, UserType.Hair, ArmLeftMesh, ArmRightMesh);
            rig.TintIfSet(look.FacialHairColor, UserType.Hair, HairFacialFront, HairFacialBack);
        }

        void TintIfSet(OptionalColor color, UserType userType, params ReadOnlySpan<BodyPart> parts)
        {
            if (color.HasValue) rig.Tint(color.Color, userType, parts);
        }
    }
}
