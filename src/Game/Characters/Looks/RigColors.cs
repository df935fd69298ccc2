/*
 * Spreads the colours of a look over a rig by pairing each with a user type and the parts that
 * carry it. SetColors applies a whole look, while the two hair setters can also recolour hair or
 * beard alone. No two tints in SetColors share both part and user type, so none overwrites
 * another.
 */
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
            rig.TintIfSet(OrSkin(look.NoseColor, look), UserType.Nose, Nose);
            // Arms take three tints that don't clash: skin, freckles and arm hair each have their
            // own user type.
            rig.TintIfSet(OrSkin(look.FrecklesColor, look), UserType.Freckle, Freckles, ArmLeftMesh, ArmRightMesh);
            rig.TintIfSet(OrSkin(look.WrinklesColor, look), UserType.Wrinkle, Wrinkles);
            rig.TintIfSet(OrSkin(look.ScarColor, look), UserType.Scar, Scar);
            if (look.HairColor.HasValue) rig.SetHairColor(look.HairColor.Color);
            rig.TintIfSet(look.BodyHairColor, UserType.Hair, Torso, TorsoBack, LegLeftMesh, LegRightMesh);
            rig.TintIfSet(look.ArmHairColor, UserType.Hair, ArmLeftMesh, ArmRightMesh);
            if (look.FacialHairColor.HasValue) rig.SetFacialHairColor(look.FacialHairColor.Color);
        }

        public void SetHairColor(Color color) => rig.Tint(color, UserType.Hair, HairFront, HairBack);

        public void SetFacialHairColor(Color color) => rig.Tint(color, UserType.Hair, HairFacialFront, HairFacialBack);

        // An unset colour is skipped, not reset: the parts keep the tint of an earlier look.
        void TintIfSet(OptionalColor color, UserType userType, params ReadOnlySpan<BodyPart> parts)
        {
            if (color.HasValue) rig.Tint(color.Color, userType, parts);
        }
    }

    // Noses, freckles, wrinkles and scars are drawn in shade, so the skin's own colour suits them.
    static OptionalColor OrSkin(OptionalColor chosen, in CharacterFeatureSet look) => chosen.HasValue ? chosen : look.SkinColor;
}
