#version 330

// The default shader without its texture lookup, which costs software OpenGL a tenth of a frame.
noperspective in vec4 flashed;

out vec4 result;

void main()
{
    result = flashed;
}
