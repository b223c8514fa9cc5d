/*
 * Keeps the random salt and the derived hash in one array, so that Verify can repeat the
 * derivation with the same salt.
 */
using System.Security.Cryptography;

namespace Tavrik.Server;

/// <summary>Hashes passwords with a deliberately slow function, because many passwords are easy to guess.</summary>
static class Passwords
{
    /// <summary>
    /// Stored hashes don't record these values, so changing one makes existing passwords fail.
    /// </summary>
    const int SaltLength = 16, HashLength = 32, Rounds = 210_000;

    public static byte[] Hash(string password)
    {
        var salt = RandomNumberGenerator.GetBytes(SaltLength);
        return [.. salt, .. Hash(password, salt)];
    }

    /// <summary>
    /// Any length but 16 + 32 = 48 bytes gives false before the array is sliced.
    /// </summary>
    public static bool Verify(string password, byte[] hash) =>
        hash.Length == SaltLength + HashLength
            && CryptographicOperations.FixedTimeEquals(hash.AsSpan(SaltLength), Hash(password, hash.AsSpan(0, SaltLength)));

    static byte[] Hash(string password, ReadOnlySpan<byte> salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA512, HashLength);
}
