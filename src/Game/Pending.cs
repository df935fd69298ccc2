// PENDING(lead): keeps the global usings alive until each subsystem has a type.
namespace Quarn.Attachment { public static class PendingAttachment; }
namespace Quarn.Behaviours { public static class PendingBehaviours; }
namespace Quarn.Characters { public static class PendingCharacters; }
namespace Quarn.Objects { public static class PendingObjects; }
namespace Quarn.Presentation { public static class PendingPresentation; }
namespace Quarn.Qa { public static class PendingQa; }
namespace Quarn.Places { public static class PendingPlaces; }
namespace Quarn.Substances { public static class PendingSubstances; }
namespace Quarn.VectorArt { public static class PendingVectorArt; }
