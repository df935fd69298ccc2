namespace Quarn.Objects;

/// <summary>Marks by which things recognise each other. Each keeps its number for good: add new ones at the end.</summary>
public enum Tag
{
    HorseJump = 0, Rosette = 1, TractorTools = 2, PoolCue = 3, Bridle = 4, Disease1 = 5, Disease2 = 6, Disease3 = 7,
    Disease4 = 8, Disease5 = 9, Disease6 = 10, Disease7 = 11, Cure1 = 12, Cure2 = 13, Cure3 = 14, Cure4 = 15, Cure5 = 16,
    Cure6 = 17, Cure7 = 18, CureAllDiseases = 19, FarewellBed = 20, NoMirrorX = 21, UltrasoundHandle = 22,
    NoBounceSurface = 23, Coffee = 24, NoArmAnimate = 25, Slothodile = 26, Crumpet = 27, NoBlink = 28, Radar = 29,
    Screwdriver = 30, Wrench = 31, Laptop = 32, NightvisionGoggles = 33, TrayLid = 34, Paper = 35, CopyablePaper = 36,
    CanAttachToSnowman = 37, LockManualDragging = 38, FastScroller = 39, Painting = 40, Gravityx05 = 41,
    FastScrollerWhenTappableOn = 42, SpawnObjectAfterTappedThroughAnimation = 43, RaiseArmOnAttachToSurface = 44,
    Gravityx02 = 45, Microphone = 46, Redizerar = 47, Mud = 48, RemoveMud = 49, CardReader = 50, BankCard = 51,
    Gravityx001 = 52, HHAtticSkeletonHead = 53, InstantSortOnAttachToThis = 54, DogBowl = 55, Spider = 56, SkateBoard = 57,
    HeartBattery = 58, IsIceWrapping = 59, CanUseSkiSlope = 60, SkiSlopeFastMover = 61, Slime = 62, FlipRightLeg = 63,
    NoArcSurface = 64, SkiLodgeCoinGold = 65, SkiLodgeCoinSilver = 66, SkiLodgeCoinCopper = 67, EvilYeti = 68,
    SkiLodgePoopGold = 69, SkiLodgePoopSilver = 70, SkiLodgePoopCopper = 71, Glasses = 72, PaddleBoardHangable = 73,
    FishboxStack = 74, BottleFish = 75, StackPivotFix = 76, HangablePet = 77, ServingPlatterLid = 78,
    HH_AtticCandlePuzzlePainting_00 = 79, HH_AtticCandlePuzzlePainting_01 = 80, HH_AtticCandlePuzzlePainting_02 = 81,
    HH_AtticCandlePuzzlePainting_03 = 82, HH_AtticCandlePuzzlePainting_04 = 83, IsSlimeWrapping = 84, HH_AtticUrnLid = 85,
    HH_AtticCrumpetCoffinDoor = 86, SlimeMask = 87, NoSlidingOnIce = 88, IceResurfacerMachine = 89, BlockTapOnContents = 90,
    DontToggleItemSurface = 91, GiantToothBrush = 92, SplitHeart = 93, MagoMallSecurityCard = 94,
    Fruit = 95, Vegetable = 96, Sweet = 97, Raisins = 98, Germs = 99, Rainbow = 100,
}
