namespace Quarn.Objects;

// PENDING(depth)
public class ComponentContainer : CountedBehaviour;
