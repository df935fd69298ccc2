namespace Quarn.Places;

/// <summary>Looks for one sort of mistake in a whole place. The build finds every class of this kind by itself.</summary>
public interface IPlaceCheck
{
    void Check(CheckedPlace place);
}
