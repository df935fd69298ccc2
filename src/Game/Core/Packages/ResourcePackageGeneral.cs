/*
 * Holds references to sounds, effect templates and one sprite, and has no logic of its own. Code
 * reaches them through the inherited Instance, which looks for the package in the active scene at
 * each call. The class passes itself to its base as the type argument, so its lookup and its
 * once-a-scene error are kept apart from those of the other packages.
 */
namespace Quarn.Core;

/// <summary>The sounds and effects that every play scene has.</summary>
public sealed class ResourcePackageGeneral : ResourcePackage<ResourcePackageGeneral>
{
    /// <summary>
    /// A single reference stays null until it is authored, so a caller has to allow for an empty
    /// field as well as for a missing package.
    /// </summary>
    [Authored] public SoundClip? Sfx_AttachHat;
    [Authored] public SoundClip? Sfx_CashRegisterOpen;
    [Authored] public SoundClip? Sfx_CharacterGrabObject;
    [Authored] public SoundClip? Sfx_CharacterLieDown;
    [Authored] public SoundClip? Sfx_CharacterPickUp;
    [Authored] public SoundClip? Sfx_CharacterDrop;
    [Authored] public SoundClip? Sfx_CharacterWalkFast;
    [Authored] public SoundClip? Sfx_CharacterWalkSlow;
    [Authored] public SoundClip? Sfx_ChemicalReactionExplosion;
    [Authored] public SoundClip? Sfx_ChemicalReactionFizzing;
    [Authored] public SoundClip? Sfx_ChemicalReactionFoaming;
    [Authored] public SoundClip? Sfx_Chew;
    [Authored] public SoundClip? Sfx_ChewCrispy;
    [Authored] public SoundClip? Sfx_ChewSloppy;
    [Authored] public SoundClip? Sfx_ChewSwallow;
    [Authored] public SoundClip? Sfx_Drink;
    [Authored] public SoundClip? Sfx_Frying;
    [Authored] public SoundClip? Sfx_GUIButtonBack;
    [Authored] public SoundClip? Sfx_HairChange;
    [Authored] public SoundClip? Sfx_PickUpHard;
    [Authored] public SoundClip? Sfx_PickUpLight;
    [Authored] public SoundClip? Sfx_PickUpSoft;
    [Authored] public SoundClip? Sfx_PickUpWet;
    [Authored] public SoundClip? Sfx_PickUpGlassLike;
    [Authored] public SoundClip? Sfx_PutDownGlassLike;
    [Authored] public SoundClip? Sfx_Poof;
    [Authored] public SoundClip? Sfx_PourLiquid;
    [Authored] public SoundClip? Sfx_SidewalkShow;
    [Authored] public SoundClip? Sfx_SleepAdult;
    [Authored] public SoundClip? Sfx_SleepChild;
    [Authored] public SoundClip? Sfx_Sparkle;
    [Authored] public SoundClip? Sfx_Trash;
    [Authored] public SoundClip? Sfx_WrapUp;
    [Authored] public SoundClip? Sfx_Stain;
    [Authored] public SoundClip? Sfx_PartyPopper;
    [Authored] public SoundClip? Sfx_DiseaseInfect;
    [Authored] public SoundClip? Sfx_DiseaseCure;
    [Authored] public SoundClip? Sfx_PutInToilet;

    /// <summary>
    /// Lists start empty instead of null, so a loop over an unfilled one does nothing. Picking by
    /// index needs a length check first, since at length 0 even index 0 is out of range.
    /// </summary>
    [Authored] public SoundClip[] Sfx_CropGrows = [];
    [Authored] public SoundClip[] Sfx_Farts = [];

    /// <summary>
    /// Templates are not live nodes, so each use has to make its own. SpawnUnique would also give
    /// the new node's containers ids and, unless IgnoreSerialize is set, enter them among those in
    /// play.
    /// </summary>
    [Authored] public Template? Pfx_Confetti;
    [Authored] public Template? Pfx_PoofOnce;
    [Authored] public Template? Pfx_FoodMush;
    [Authored] public Template? Pfx_SparklePoofQuick;
    [Authored] public Template? Pfx_HairCleaning;
    [Authored] public Template? Pfx_DirtUpPoof;
    [Authored] public Template? Pfx_SpawnProduce;
    [Authored] public Template? Pfx_OneSparkleOnce;
    [Authored] public Template? Pfx_PoopyPoof;
    [Authored] public Template? Pfx_SparkleQuickGold;
    [Authored] public Template? Pfx_SimpleSparklesOnce;
    [Authored] public Template? Pfx_Disease1;
    [Authored] public Template? Pfx_Disease2;
    [Authored] public Template? Pfx_Disease3;
    [Authored] public Template? Pfx_Disease4;
    [Authored] public Template? Pfx_Disease5;
    [Authored] public Template? Pfx_Disease6;
    [Authored] public Template? Pfx_Disease7;

    [Authored] public Sprite? MudMask;
}
