// Places and directions are the runtime's own vectors; these are the names under which the library speaks of them.
global using HostVector2 = System.Numerics.Vector2;
global using HostVector3 = System.Numerics.Vector3;
global using HostVector4 = System.Numerics.Vector4;
