namespace Quarn.Online;

/// <summary>Tells the game server who is playing.</summary>
public interface IVornServerTokenProvider
{
    /// <summary>Empty while there is none.</summary>
    string GetToken();

    void SetToken(string token);

    string GetDeviceId();

    /// <exception cref="FormatException">There is no token, or it is no JSON Web Token.</exception>
    string? GetAccountId();

    /// <inheritdoc cref="GetAccountId"/>
    string? GetProfileId();
}
